using QvApiModels.Endpoints;
using QvApiModels.Event;
using QvApiModels.Event.Enums;

namespace LocalServer.Tests.Events;

/// <summary>The steps in which the client reads an event and takes its rewards.</summary>
internal static class EventSteps
{
    /// <summary>A Monday on which every cycle of the tables begins.</summary>
    public static readonly DateTimeOffset CycleStart = DateTimeOffset.UnixEpoch.AddDays(4 + (28 * 746)).AddHours(9);

    public static async Task<EventInfo?> Event(this TestPlayer player, int id) =>
        (await player.Send(MissionApi.GetUserEventMissions, new Request.EventRequest { MetaId = [id] })).EventInfo!.SingleOrDefault();

    public static async Task<List<EventMission>> MissionsOf(this TestPlayer player, int eventId) => (await player.Event(eventId))!.UserEventMission!;

    public static Task<EventReceiveRewardResponse> Claim(this TestPlayer player, EventType type, int group, params int[] ids) =>
        player.Send(MissionApi.ReceiveEventReward, RequestOf(type, group, ids), type);

    public static Task ClaimRefused(this TestPlayer player, int code, EventType type, int group, params int[] ids) =>
        player.Refused(code, MissionApi.ReceiveEventReward, RequestOf(type, group, ids), type);

    private static Request.ReceiveEventRewardRequest RequestOf(EventType type, int group, int[] ids) => new() { EventType = type, GroupNum = group, MetaId = [.. ids] };
}
