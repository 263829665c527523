import Avatar, { type AvatarProps } from '@mui/material/Avatar'

/** A language's round flag, or a neutral picture for a language that has none. */
export const Flag = ({ language, ...props }: AvatarProps & { language: string }) => (
  <Avatar alt="" src={`/assets/images/${encodeURIComponent(language)}.svg`} {...props}>
    <img alt="" src="/assets/images/nolang.svg" width="100%" />
  </Avatar>
)
