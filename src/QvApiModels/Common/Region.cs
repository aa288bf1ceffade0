namespace QvApiModels.Common;

public static class Region
{
    public enum Country
    {
        KR = 0,
        US = 1,
        TW = 2,
        JP = 3,
        CN = 4,
    }

    public enum Language
    {
        KO = 0,
        EN = 1,
        CHT = 2,
        JA = 3,
        CHS = 4,
    }
}
