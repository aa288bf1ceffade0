namespace QvMetaTable.Defines;

/// <summary>What an entry of the expedition diary tells about.</summary>
public enum DiaryType
{
    Common = 0,
    Hero = 1,
    Helper = 2,
    Area = 3,
}
