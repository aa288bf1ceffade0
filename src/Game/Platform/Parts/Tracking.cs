using System.Globalization;
using QvEngine;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>Which screens and battles begin and end. Tracking never stops what it follows: its own troubles are a line in the log.</summary>
internal sealed partial class Tracking(PlatformService platform) : PlatformPart(platform)
{
    /// <summary>The device's advertising id.</summary>
    public string ADID { get; private set; } = "";

    /// <summary>Reads the device's advertising id again.</summary>
    public void InitialzeAdvertisingID() => ADID = Bridge.GetAdvertisingID();

    /// <summary>The program has begun.</summary>
    public void TrackLaunch() => SendAppsFlyerEvent(TS2_EventType.ts2_launch, TS_EventProcessType.begin);

    /// <summary>Names the player for all events that follow.</summary>
    public void InitializeVeskEvent(int memberId, long userId) => Track(() => Bridge.SetUserIdAndProperties(
        memberId.ToString(CultureInfo.InvariantCulture),
        new() { ["GSN"] = userId.ToString(CultureInfo.InvariantCulture), ["UUID"] = NativeUtil.Instance.GetDeviceId(), ["ADID"] = ADID }));

    public void SendVeskEvent(TS1_EventType type, TS2_EventType what, TS_EventProcessType process, params string[] args) =>
        SendVeskEvent($"{type}_{process}", new() { [what.ToString()] = string.Join(" - ", args) });

    public void SendVeskEvent(TS2_EventType what, TS_EventProcessType process) => SendVeskEvent($"{what}_{process}", []);

    /// <summary>A battle begins or ends. The campaign names its stage, the advent its field, the sky island stage and difficulty.</summary>
    public void SendVeskEventIngame(GameMode gameMode, TS_EventProcessType process, params string[] args)
    {
        (TS2_EventType what, int details) = gameMode switch
        {
            GameMode.Campaign => (TS2_EventType.ts2_campaign, 1),
            GameMode.LeagueWar => (TS2_EventType.ts2_arena, 0),
            GameMode.Challenge_Tower => (TS2_EventType.ts2_tower, 0),
            GameMode.Advent => (TS2_EventType.ts2_advent, 1),
            GameMode.GuildRaid => (TS2_EventType.ts2_guildraid, 0),
            GameMode.Sky_Island => (TS2_EventType.ts2_island, 2),
            GameMode.GuildWar => (TS2_EventType.ts2_guildwar, 0),
            _ => (TS2_EventType.ts2_none, 0),
        };
        if (what != TS2_EventType.ts2_none) SendVeskEvent(TS1_EventType.ts1_ingame, what, process, [.. args.Take(details)]);
    }

    public void SendAppsFlyerEvent(TS2_EventType what, TS_EventProcessType process) =>
        AppsFlyerSendEvent($"{what}_{process}", new() { ["UUID"] = NativeUtil.Instance.GetDeviceId(), ["ADID"] = ADID, ["time"] = SecondsSinceStart() });

    private static string SecondsSinceStart() => ((float)Time.UnscaledNow).ToString(CultureInfo.InvariantCulture);

    private static void SendVeskEvent(string name, Dictionary<string, string> parameters)
    {
        parameters["time"] = SecondsSinceStart();
        Track(() => Bridge.EventTracking(name, parameters));
    }

    private static void Track(Action send)
    {
        try
        {
            send();
        }
        catch (Exception fault)
        {
            Log.Warning($"Tracking: {fault.Message}");
        }
    }
}
