namespace Game.Data;

/// <content>By what lists can be sorted and filtered, in the order of the dropdowns.</content>
public sealed partial class SortDropdownDataManager
{
    public enum InvenSortType
    {
        ReceiveTime,
        Grade,
        Count,
    }

    public enum HeroSortType
    {
        Power,
        Level,
        Grade,
        Element,
        Class,
        Name,
    }

    public enum HelperSortType
    {
        Grade,
    }

    public enum FleaMarketCustomerSortType
    {
        Grade,
        Name,
    }

    public enum ExpeditionHeroSortType
    {
        Grade,
        Element,
        Class,
    }

    public enum ClassType
    {
        Attacker,
        Defender,
        Supporter,
        Puzzler,
        Monster,
        Length,
    }

    public enum ColorType
    {
        None,
        Red,
        Blue,
        Green,
        Yellow,
        Purple,
        Neutral,
    }
}
