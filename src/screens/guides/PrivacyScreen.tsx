/*
 * Renders the privacy policy as plain HTML elements inside LegalPage, which styles them by tag
 * name and puts them into the frame of an information page. The maker's name, seat and postal
 * address, the product's links and the effective date come from the deployment settings, while the
 * wording and the app's name stand in the text itself. The two e-mail addresses in the contact
 * section pass through spelledOut, which replaces the @ and every dot, also those before the @, so
 * they appear as text to read and not as links.
 */
import { maker, privacyPolicyDate, product } from '../../deployment'
import { LegalPage } from './LegalPage'
import { OutsideLink } from './OutsideLink'

/** Written out, so that programs that collect addresses do not find it. */
const spelledOut = (email: string) => email.replace('@', ' (at) ').replaceAll('.', ' (dot) ')

/**
 * The text describes what the app does, so a change in behaviour can make a sentence here untrue.
 * The paragraph on rating the app, for example, lists the phone's model, the system, the app's
 * version, the account's number and an e-mail address if given, which are the fields that the
 * rating tests expect at the server. The effective date is a setting of its own and does not
 * follow an edit of the wording. The explicit {' '} keeps a space where a line ends before a link
 * or a value, since JSX drops line breaks there.
 */
export const PrivacyScreen = () => (
  <LegalPage title="Privacy Policy">
    <p style={{ textAlign: 'center' }}>Effective date: {privacyPolicyDate}</p>

    <h2>Our commitment to your privacy</h2>
    <p>
      {maker.legalName} (“we”, “us”) respects your privacy. This policy says which information we collect
      through the Quenvalde mobile app and the Quenvalde web site (the “services”), what we use it for, how we
      protect it and what rights you have.
    </p>
    <p>By using the services you accept this policy. If you do not agree with it, please do not use them.</p>

    <h2>How we collect and use information</h2>
    <p>
      We collect two kinds of information. Personal information identifies you, alone or together with other
      information: your e-mail address, for example. Anonymous information does not identify anybody: the
      number of visits to a page, for example. We collect what the services need to work, and what helps us
      and the museums to make them better.
    </p>

    <h2>Personal information</h2>

    <h3>The contact form of our web site</h3>
    <p>
      When you write to us through the contact form, we ask for your name, your e-mail address and your
      message. We use them to answer you and for nothing else.
    </p>

    <h3>Orders</h3>
    <p>
      Museums and other organisations can order services from us. For an order we ask for contact and billing
      data, which we need for the invoice. Payments are made through an outside payment service: it receives
      your card or account data directly, and we neither see nor store them.
    </p>

    <h3>Registering for the mobile app</h3>
    <p>
      You can use the app as a guest, without giving us your name or address. To open an account you need an
      e-mail address and a password, and the app’s form also asks for your name. A telephone number is
      optional; the app does not ask for one. We use these data to log you in, to let you set a new password
      and to write to you about your account.
    </p>
    <p>
      Keep your password secret: we will never ask you for it. We do not pass your registration data on to
      others. You can delete your account at any time with “Delete account” in the app’s settings.
    </p>

    <h2>Use of the mobile app</h2>
    <p>
      The app fetches museums, tours and exhibits from our content server. The server thereby learns your
      network address, the account that is logged in, and what you ask for: the content with its language and
      age group, and the codes that you scan, type or read from a tag outside a museum. It keeps the stars
      that you give to a museum or a tour with your account.
    </p>
    <p>
      When you rate the app, comment on it or report an error, we collect the model of your phone (on an
      iPhone also its name), its operating system, the versions of that system and of the app, the number of
      your account, and the e-mail address if you give one. We need them to provide the services and to help
      you when something does not work. A report about content holds neither your name nor your address, but
      like other requests it is sent within your login.
    </p>
    <p>
      While you use public content, as a guest or with your account, the app tells our location service about
      your visit:
    </p>
    <ul>
      <li>which museum, tour and exhibit you open and leave, and which suggestion you follow;</li>
      <li>
        when you scroll an exhibit’s text, open its photo or 3D model, or start, pause and end its recording;
      </li>
      <li>which exhibit you add to your favourites or remove from them;</li>
      <li>which museum you delete from your phone.</li>
    </ul>
    <p>
      These messages carry the time, your user name (your e-mail address, or “guest”), an identifier of your
      phone, its operating system, and the language and age group of the content. They serve to suggest
      exhibits and tours to you and show the museums what visitors are interested in. Messages that cannot be
      delivered wait on your phone, also after you have logged out, and are sent during your next visit; those
      older than a week are deleted when the app starts. With an account for private content none of them are
      sent.
    </p>
    <p>
      Museums that you download, with their texts, pictures and recordings, are kept on your phone, and so are
      your favourites. Your login is kept there in encrypted form; logging out removes it. Pictures that the
      camera takes to read a code never leave your phone.
    </p>

    <h2>Location</h2>
    <p>
      If you allow it, the app determines where your phone is: by GPS, and indoors by the signals of Bluetooth
      LE beacons in the museum. It uses the position to show you the way, the distance of museums and the
      exhibits around you. The steps and compass readings that move your marker on the map stay on your phone.
    </p>
    <p>
      While a museum or a city tour with public content is open, the app sends your position and floor at
      intervals to our location service, and during a tour also the exhibits that you come near, together with
      your user name and the identifier of your phone. To find the city tours and exhibits around you, it
      sends your position, or the place that you have chosen on the map, to our content server.
    </p>
    <p>
      We never share the positions that we receive. Your phone does, however, ask two outside services
      directly, and their own privacy policies hold for that. The provider of the maps learns your network
      address and which part of the map you look at, which is often where you are. The address service of your
      phone’s operating system receives the places whose address or town the app shows, your own position
      among them, and the addresses that you search for.
    </p>
    <p>
      You can withdraw the permission in your phone’s settings at any time; the app then works on without the
      functions that need your position.
    </p>

    <h2>Your data protection rights</h2>
    <p>
      Under the General Data Protection Regulation of the European Union (EU) 2016/679 you have the right to
    </p>
    <ul>
      <li>learn which of your personal data we hold, and see them;</li>
      <li>have wrong data corrected;</li>
      <li>have your data removed;</li>
      <li>receive a copy of your data in a portable form;</li>
      <li>withdraw a consent that you have given.</li>
    </ul>
    <p>
      To use these rights, write to us through our{' '}
      <OutsideLink to={product.contactPage}>contact page</OutsideLink>. We answer within 30 days. You may also
      complain to the data protection authority of your country.
    </p>

    <h2>How long we keep data</h2>
    <p>
      We store your data while your account is active and for up to ten years after its deactivation. How long
      exactly depends on the case: we keep only what the law obliges us to keep or what we need to settle
      claims, and delete the rest earlier.
    </p>

    <h2>Anonymous information</h2>

    <h3>Visits to our web site</h3>
    <p>
      When you visit <OutsideLink to={product.site}>{product.site}</OutsideLink>, our server records technical
      data: the time, the pages that you open, the page that you came from, the kind of browser and operating
      system, and a shortened network address. We use them only to keep the site running and secure and to see
      how it is used.
    </p>

    <h3>Cookies, web analytics and advertising</h3>
    <p>
      Our web site uses cookies, which are small texts that your browser keeps. Outside vendors may set
      cookies too, to count visits and to show our advertisements on other sites to people who have visited
      ours. You can refuse or delete cookies in your browser’s settings, and opt out of analytics and of
      interest-based advertising on the vendors’ own pages. The mobile app shows no advertising.
    </p>

    <h3>Social log-in and sharing</h3>
    <p>
      Where our web site lets you sign up or log in through the service of a social network, that service
      tells us the name and e-mail address that you have released for this. When you share a page or an
      exhibit, the application that you choose receives what you share, and its own privacy policy holds for
      it. The same goes for the web sites, 3D viewers and maps apps that links in the app open, and for
      pictures that a museum’s text loads from another site.
    </p>

    <h3>Sharing of information</h3>
    <p>
      We do not sell or rent your information. We give data to authorities where the law requires it, and to
      the payment service what it needs for a payment. We share anonymous statistics with museums and
      partners, such as the number of visitors who have opened an exhibit.
    </p>

    <h3>Protection of information</h3>
    <p>
      We protect your information by reasonable technical and organisational safeguards, such as restricted
      access and an encrypted connection to our content server. The app’s connection to our location service,
      which carries the messages about your visit and your position, is not encrypted. No transmission and no
      storage is perfectly safe, and we cannot guarantee absolute security.
    </p>

    <h3>E-mail communication</h3>
    <p>
      We keep e-mail addresses confidential. You receive news and offers only if you have asked for them, and
      every such e-mail tells you how to stop them.
    </p>

    <h3>Administrative and service e-mails</h3>
    <p>
      We send you e-mails that the services need, for instance to set a new password or to tell you about an
      important change. As long as you have an account you cannot decline these.
    </p>

    <h2>Changes of this policy</h2>
    <p>
      We may change this policy. We post the new version on our web site with its effective date. If you go on
      using the services after that, you accept the change.
    </p>

    <h3>Disputes</h3>
    <p>The competent courts for disputes about this policy are those of our seat, {maker.seat}.</p>

    <h3>Contact</h3>
    <p>
      If you have questions about this policy, write to us at <b>{spelledOut(product.contactEmail)}</b>, to
      our data protection officer at <b>{spelledOut(product.dataProtectionEmail)}</b>, or by post to{' '}
      {maker.legalName}, {maker.address}.
    </p>
  </LegalPage>
)
