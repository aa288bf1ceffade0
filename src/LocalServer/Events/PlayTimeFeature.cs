using QvApiModels.Endpoints;
using QvMetaTable.Defines;

namespace LocalServer.Events;

/// <summary>Counts the minutes in the game from the sign of life that the client gives every minute while it has the focus.</summary>
internal sealed class PlayTimeFeature : IFeature
{
    /// <summary>After a longer silence the player was away.</summary>
    private const long LongestGap = 3 * Calendar.Minute;

    public void Map(Routes routes) => routes.Map(MissionApi.EventAccessTimeTouch, Touch);

    public static void Count(Player player)
    {
        PlayTimeState state = player.State<PlayTimeState>();
        long gap = player.Call.NowMs - state.SeenAt;
        state.SeenAt = player.Call.NowMs;
        if (gap is <= 0 or > LongestGap) return;

        (long minutes, state.SpareMs) = Math.DivRem(state.SpareMs + gap, Calendar.Minute);
        player.Did(QuestObject.AccessTime, minutes);
    }

    private static long Touch(Call call)
    {
        bool hasJustCome = call.Query<bool>("reset");
        if (hasJustCome) call.Player.State<PlayTimeState>().SeenAt = call.NowMs;
        Count(call.Player);

        // Who plays on past midnight has been here on the new day.
        new EventBook(call.Player).All();
        AttendanceFeature.Attend(call.Player);
        return call.NowMs;
    }
}
