namespace QvMetaTable.Defines;

/// <summary>The rank of a member in the guild, highest first.</summary>
public enum GuildMemberType
{
    Manager = 0,
    Commander = 1,
    Crew = 2,
    Length = 3,
}
