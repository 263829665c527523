/*
 * Draws the terms of use as one static page, without props or state of its own. The maker's legal
 * data, the seat that decides the competent courts, the site and the contact address come from the
 * deployment settings, while the rest of the wording, the product's name included, is written out
 * here in English and does not pass through `S`. `LegalPage` receives the title and takes the
 * sections as its children, in the order in which they are read. The two `OutsideLink`s show the
 * same value that they lead to, except that the mail link puts `mailto:` before its target.
 */
import { maker, product } from '../../deployment'
import { LegalPage } from './LegalPage'
import { OutsideLink } from './OutsideLink'

/**
 * Some passages depend on others, so edit them together. “Termination” keeps the sections on the
 * disclaimer, on intellectual property and on the applicable law in force, and the last of these
 * stands under “General terms”, not under a heading of its own. “Delete account” is quoted as
 * plain text and will not follow a renamed setting. `product.contactEmail` must be a bare address,
 * since the prefix is added here. The `{' '}` pieces matter as well: JSX drops a line break
 * together with the spaces around it, so without them a word would run into the value or link that
 * follows.
 */
export const TermsScreen = () => (
  <LegalPage title="Terms of Use">
    <h2>Who offers Quenvalde</h2>
    <p>
      The services of Quenvalde are offered by {maker.legalName}, {maker.address}, tax number{' '}
      {maker.taxNumber}, telephone {maker.telephone}, fax {maker.fax} (“we”, “us”).
    </p>
    <p>
      Quenvalde is a guide for museums and city tours. Through web and mobile applications it gives texts,
      pictures, recordings and maps about museums, their exhibits and the sights of a city (the “services”).
    </p>
    <p>“You” means everybody who uses the services, with an account or as a guest.</p>

    <h2>Acceptance of these terms</h2>
    <p>
      By installing the app or using the services you accept these terms. If you do not agree with them,
      please do not use the services.
    </p>
    <p>
      We may change these terms. A change takes effect once it is posted on{' '}
      <OutsideLink to={product.site}>{product.site}</OutsideLink>. If you go on using the services after that,
      you accept the change.
    </p>

    <h2>Disclaimer</h2>
    <p>
      The descriptions, opening hours, prices, positions and other data in Quenvalde come in large part from
      the museums and from the makers of the tours. We are not responsible for their accuracy. You use the
      services at your own risk; they are provided as they are, without warranties of any kind as far as the
      law allows. Please mind traffic, steps and the rules of the museum while you walk with your phone in
      your hand.
    </p>
    <p>In particular, we do not promise that</p>
    <ol>
      <li>the services will operate without interruption;</li>
      <li>the services will be available at any given time or place;</li>
      <li>the services will be free of errors;</li>
      <li>errors will be corrected;</li>
      <li>the results of using the services will meet your needs.</li>
    </ol>

    <h2>Your right to use the services</h2>
    <p>
      We give you a limited, revocable, non-exclusive and non-transferable right to install the app on your
      own devices and to use it for personal, non-commercial purposes. This covers the content that you
      download to your device for a visit without a connection.
    </p>
    <p>
      You may not sell, rent, lend or pass on the app or its content, and you may not change them or make
      derived works from them, except where the law expressly allows it.
    </p>

    <h2>Downloading the app from an app store</h2>
    <p>If you download the mobile app from an app store, the following holds as well:</p>
    <ul>
      <li>We alone answer for the services and their content; the app store does not.</li>
      <li>Claims about the app or its use are addressed to us and not to the app store.</li>
      <li>The app store owes you no maintenance and no support for the app.</li>
      <li>You follow the app store’s own terms when you download and use the app.</li>
    </ul>

    <h2>Registration</h2>
    <p>
      You can use public content as a guest. For an account of your own you register with an e-mail address
      and a password. You confirm that the data you give are true and your own, and that you are of legal age,
      which is at least 18 years.
    </p>
    <p>
      Keep your password safe and tell it to nobody. You are responsible for what is done with your account.
      If you believe that somebody else uses it, change your password in the app’s settings and tell us.
    </p>
    <p>
      We may refuse a registration, and we may suspend or end an account that is used against these terms.
      Accounts for private content are given by the organisation that the content belongs to, which may set
      further conditions.
    </p>

    <h2>Intellectual property</h2>
    <p>
      The app, its texts, pictures, recordings, maps and software, and the name and marks of Quenvalde belong
      to us, to the museums or to others who have allowed us to use them. They are protected by copyright,
      trademark and other laws.
    </p>
    <p>
      You may not copy, publish or use them for commercial purposes without the written permission of their
      owner. Sharing the text or picture of an exhibit with friends through the app’s share button is welcome.
    </p>
    <p>
      If you believe that something in the services infringes your rights, please tell us what it is and where
      you found it. We will look into it and remove infringing material.
    </p>

    <h2>Marks of others</h2>
    <p>
      The names, logos and marks of the makers of phones and operating systems and of the app stores belong to
      their owners. Their appearance in the services does not mean that these owners endorse Quenvalde.
    </p>

    <h2>Links to outside content</h2>
    <p>
      The services contain links to web pages, maps and applications of others, such as a museum’s own site.
      We do not control them and are not responsible for their content, their availability or their handling
      of your data.
    </p>

    <h2>Content that you send</h2>
    <p>
      You answer for what you send or upload through the services, such as ratings, comments and reports about
      an exhibit. It must be yours to give, lawful and respectful. We may use it to improve the services, and
      we may remove it at any time.
    </p>

    <h2>Confidentiality</h2>
    <p>
      Our privacy policy governs your use of the services as well. It says which data we collect, what for,
      and what rights you have. You find it beside these terms where you register.
    </p>

    <h2>General prohibitions</h2>
    <ul>
      <li>You do not use the services in any way that these terms do not allow.</li>
      <li>You do not break any law through the services or with their help.</li>
      <li>You do not violate the rights or the privacy of other people.</li>
      <li>
        You do not harm the services: you do not disturb, overload or get round their protection, and you do
        not collect their content by automatic means.
      </li>
    </ul>

    <h2>Notifications</h2>
    <p>
      You agree that the app shows you notifications, alerts and messages that belong to the services, for
      instance when you come near an exhibit or when new content is ready to download. You can limit them in
      the settings of the app and of your phone.
    </p>

    <h2>Termination</h2>
    <p>
      You may stop using the services at any time. To end your account, choose “Delete account” in the app’s
      settings. Content that you have downloaded stays on your device until you delete it or remove the app.
      An account for private content is ended by the organisation that gave it to you.
    </p>
    <p>
      We may end or restrict your use of the services if you break these terms, or if we stop offering the
      services. With the termination your right to use the app and its content ends. The sections on the
      disclaimer, on intellectual property and on the applicable law remain in force. Amounts already paid are
      not refunded, unless the law requires it.
    </p>

    <h2>General terms</h2>
    <p>
      These terms are governed by the law of the country in which we have our seat. The competent courts for
      all disputes about them are those of {maker.seat}. Mandatory rights that you have as a consumer in your
      own country are not affected.
    </p>
    <p>
      These terms and the privacy policy are the entire agreement between you and us about the services. If a
      provision is invalid, the others remain in force. You agree to receive e-mails that concern the
      services, such as the one that lets you set a new password. You may not assign your rights and duties
      under these terms to others. The headings serve easier reading and have no legal effect.
    </p>

    <h2>Contact</h2>
    <p>
      If you have questions about these terms, please write to us at{' '}
      <OutsideLink to={`mailto:${product.contactEmail}`}>{product.contactEmail}</OutsideLink>.
    </p>
  </LegalPage>
)
