namespace Game.Data;

/// <summary>
/// Which red marks are lit. Whoever changes something calls <see cref="SetData"/> for what depends on it; the marks on the screen listen and
/// read the result. Nothing here asks the server.
/// </summary>
public sealed partial class BadgeDataManager : FeatureData
{
    private readonly Dictionary<Category, Action?> _actions = [];
    private readonly Dictionary<Category, Data> _badges = [];

    public enum Category
    {
        Inbox,
        Event,
        PackageShop,
        SeasonPass,
        UserInfo,
        FleaMarket,
        Expedition,
        Guild,
        Tavern,
        ChallengeTower,
        SkyIsland,
        LeagueWar,
        Hero,
        Helper,
        Ranking,
        Notice,
        Fate,
        Advent,
        TopHonor,
    }

    /// <summary>Null when nothing was ever worked out: no mark then.</summary>
    public Data? GetData(Category category) => _badges.GetValueOrDefault(category);

    /// <summary>Works a category out anew and tells its listeners, whether or not anything has changed.</summary>
    public void SetData(Category category)
    {
        if (Rebuild(category) is { } data) _badges[category] = data;
        _actions.GetValueOrDefault(category)?.Invoke();
    }

    public void SetDatas()
    {
        foreach (var category in Enum.GetValues<Category>()) SetData(category);
    }

    /// <summary>A listener that is added again moves to the end.</summary>
    public void AddAction(Category category, Action listener) => _actions[category] = (_actions.GetValueOrDefault(category) - listener) + listener;

    public void RemoveAction(Category category, Action listener) => _actions[category] = _actions.GetValueOrDefault(category) - listener;
}
