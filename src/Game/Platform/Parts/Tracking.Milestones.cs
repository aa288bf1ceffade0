using System.Globalization;
using Game.Platform.StandIn;
using QvMetaTable.Defines;

namespace Game.Platform.Parts;

/// <content>
/// The steps of a player's life that are worth an event: each goes to the attribution service and to analytics. Which step counts is decided
/// here, so callers report every one.
/// </content>
internal sealed partial class Tracking
{
    private const string Usd = "USD";

    /// <summary>Won that a player has spent in all, and the event at which each sum is passed; the highest first.</summary>
    private static readonly (int Won, string Name)[] Spendings = [(100_000, "af_purchase_100k"), (50_000, "af_purchase_50k"), (10_000, "af_purchase_10k")];

    /// <param name="type">1 when the film begins, 2 when it is skipped, 3 at its end.</param>
    public void AppEventPrologueMovie(int type)
    {
        string? name = type switch { 1 => "af_MovieStart", 2 => "af_MovieSkip", 3 => "af_MovieEnd", _ => null };
        if (name is not null) AppsFlyerSendEvent(name, []);
    }

    public void AppEventLevelup(int level)
    {
        if (level is 5 or 10 or 15 or 20) Celebrate(Name($"af_lv{level:00}"));
    }

    public void AppEventClearCampaign(int chapter, int stage)
    {
        bool counts = chapter switch { 1 => stage is 12 or 15, 2 => stage is 7 or 15, >= 3 and <= 6 => stage == 15, _ => true };
        if (counts) Celebrate(Name($"af_campaign_{chapter:00}{stage:00}"));
    }

    /// <param name="shopId">The package.</param>
    /// <param name="count">All purchases of the player so far.</param>
    /// <param name="beforeTotalPrice">What they had spent before, in won.</param>
    /// <param name="totalPrice">What they have spent now.</param>
    /// <param name="priceAmountUsd">The package's price in dollars.</param>
    public void AppEventPurchase(int shopId, int count, int beforeTotalPrice, int totalPrice, string priceAmountUsd)
    {
        AppsFlyerSendEvent("af_purchase", new() { ["af_currency"] = Usd, ["af_revenue"] = priceAmountUsd, ["af_quantity"] = "1" });
        AnalyticsSendEvent("af_purchase", "shopId", shopId);
        if (Array.Find(Spendings, step => beforeTotalPrice < step.Won && totalPrice >= step.Won).Name is { } passed) Celebrate(passed);
        if (count is 1 or 3 or 5 or 10) Celebrate(Name($"af_purchase_{count}"));
    }

    public void AppEventWithdraw() => Celebrate("af_withdraw");

    public void AppEventDownload() => Celebrate("af_download");

    public void AppEventJoin() => Celebrate("af_join");

    public void AppEventNickname() => Celebrate("af_nickname");

    public void AppEventTutorial(string resourceName)
    {
        string? name = resourceName switch
        {
            "ingame_tutorial_003" => "af_tutorial_1",
            "outgame_tutorial_005" => "af_tutorial_2",
            "outgame_tutorial_010" => "af_tutorial_summon",
            _ => null,
        };
        if (name is not null) Celebrate(name);
    }

    public void AppEventContentsOpen(ContentsType contentsType)
    {
        string? name = contentsType switch
        {
            ContentsType.SkyIsland => "af_island",
            ContentsType.ChallengeTower => "af_tower",
            ContentsType.LeagueWar => "af_arena",
            ContentsType.Expedition => "af_explore",
            _ => null,
        };
        if (name is not null) Celebrate(name);
    }

    public void AppEventGuildRaid(long count)
    {
        if (count == 1) Celebrate("af_guildraid");
    }

    /// <param name="count">The days on which the player has come.</param>
    public void AppEventLogin(int count)
    {
        if (count is (>= 2 and <= 7) or 14) Celebrate(Name($"af_login_{count}"));
    }

    public void AppsFlyerEventStartEvent() => AppsFlyerSendEvent("af_AppStart", []);

    public void AnalyticsEventAppStart() => AnalyticsSendEvent("af_AppStart");

    private static string Name(FormattableString name) => name.ToString(CultureInfo.InvariantCulture);

    private static void Celebrate(string name)
    {
        AppsFlyerSendEvent(name, []);
        AnalyticsSendEvent(name);
    }

    private static void AnalyticsSendEvent(string name) => ServiceLog.Write("analytics", name);

    private static void AnalyticsSendEvent(string name, string parameter, int value) => ServiceLog.Write("analytics", name, new Dictionary<string, int> { [parameter] = value });

    private static void AppsFlyerSendEvent(string name, Dictionary<string, string> values) => ServiceLog.Write("attribution", name, values);
}
