namespace QvApiModels.Common;

/// <summary>Holds the countries and languages that the game is published in.</summary>
public static class Region
{
    /// <summary>Where the game is published.</summary>
    public enum Country
    {
        KR = 0,
        US = 1,
        TW = 2,
        JP = 3,
        CN = 4,
    }

    /// <summary>In lower case the names are part of the file names of notices and banners.</summary>
    public enum Language
    {
        KO = 0,
        EN = 1,
        CHT = 2,
        JA = 3,
        CHS = 4,
    }
}
