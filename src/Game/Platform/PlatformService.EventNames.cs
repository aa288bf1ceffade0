namespace Game.Platform;

/// <content>What the game tells of its use. The names are sent as they stand.</content>
public sealed partial class PlatformService
{
    /// <summary>The group of an event.</summary>
    public enum TS1_EventType
    {
        ts1_ingame,
        ts1_subcontent,
        ts1_shop,
        ts1_outgame,
        ts1_buildup,
        ts1_event,
    }

    /// <summary>What an event is about.</summary>
    public enum TS2_EventType
    {
        ts2_none,
        ts2_splash,
        ts2_intro,
        ts2_download,
        ts2_launch,
        ts2_agreement,
        ts2_linkaccount,
        ts2_tutorial,
        ts2_title,
        ts2_campaign,
        ts2_island,
        ts2_tower,
        ts2_guildwar,
        ts2_guildraid,
        ts2_advent,
        ts2_arena,
        ts2_airship,
        ts2_guildattendanc,
        ts2_pachageshop,
        ts2_shop,
        ts2_tavern,
        ts2_lobby,
        ts2_library,
        ts2_leaderboard,
        ts2_heroreset,
        ts2_loading,
        ts2_hero,
        ts2_event,
        ts2_pass_event,
        ts2_pass_normal,
    }

    /// <summary>Whether it begins or ends.</summary>
    public enum TS_EventProcessType
    {
        begin,
        end,
    }
}
