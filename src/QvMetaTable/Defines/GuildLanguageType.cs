namespace QvMetaTable.Defines;

/// <summary>The language that a guild speaks.</summary>
public enum GuildLanguageType
{
    Kor = 0,
    Eng = 1,
    Jpn = 2,
    Cht = 3,
    Chs = 4,
}
