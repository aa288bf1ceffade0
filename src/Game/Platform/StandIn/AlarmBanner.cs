using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Platform.StandIn;

/// <summary>An alarm that rings: a note that comes down from the upper edge, stays for a while and is in nobody's way.</summary>
public sealed class AlarmBanner : Component
{
    /// <summary>How long it stays.</summary>
    public const float Seconds = 5;

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtContent;

    /// <param name="message">JSON with "title" and "content".</param>
    public static void Show(string message)
    {
        var texts = JSON.FromJson<Dictionary<string, object?>>(message);
        var banner = LayoutLibrary.Load("Platform/Alarm").Create<AlarmBanner>();
        banner.GameObject.KeepAcrossScenes();
        banner._txtTitle.Value = texts.GetValueOrDefault("title") as string ?? "";
        banner._txtContent.Value = texts.GetValueOrDefault("content") as string ?? "";
        banner.CallLater(Seconds, banner.GameObject.Destroy);
    }
}
