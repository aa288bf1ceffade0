using Game.Shell;

namespace Game.Features.Islands;

/// <summary>While one of the night festivals lasts, it is night over the islands.</summary>
internal static class SkyNight
{
    private static readonly int[] Festivals = [12, 13];

    public static bool IsNow => Array.Exists(Festivals, static id => !GameService.Instance.DataManager.Event.IsEndEvent(id, 0));
}
