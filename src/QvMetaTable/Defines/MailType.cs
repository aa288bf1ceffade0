namespace QvMetaTable.Defines;

/// <summary>What a mail asks of its reader.</summary>
public enum MailType
{
    Text = 0,
    Reward = 1,
    Invite = 2,
    Link = 3,
    UpToLimit = 4,
}
