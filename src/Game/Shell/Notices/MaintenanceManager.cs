using System.Collections;
using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvEngine;
using QvEngine.Routines;

namespace Game.Shell.Notices;

/// <summary>
/// Tells the player when the server closes: in town an hour, ten minutes and two minutes before. When the server calls it out, the game also
/// returns to the title half a minute before. All of it goes by the server's clock, however fast a battle runs.
/// </summary>
public sealed class MaintenanceManager : Component
{
    private const long MillisecondsBefore = 30_000;

    /// <summary>The server's clock is looked at every second, because a computer that sleeps stops all waits.</summary>
    private const float Look = 1;

    /// <summary>So many minutes before the server closes the player hears of it.</summary>
    private static readonly int[] Calls = [60, 10, 2];

    private MaintenanceView? _view;
    private Maintenance? _maintenance;
    private Routine? _coTimer;
    private Routine? _crReserved;
    private SceneId _sceneId;

    /// <summary>An announcement that no countdown has begun for.</summary>
    private bool _firstMessage;

    public bool IsHide => _view == null || _view.IsHide;

    /// <summary>At how many minutes the player hears of it next, or null when there is nothing more to say.</summary>
    internal static int? NextCall(double minutesLeft)
    {
        foreach (int call in Calls)
            if (minutesLeft > call) return call;
        return null;
    }

    public void InitView(IScene scene)
    {
        _view = scene.GetSceneView()?.GetMaintenanceView();
        if (_view != null) _view.GameObject.SetActive(true);
    }

    public void OnSceneChange(IScene scene, SceneId sceneId)
    {
        InitView(scene);
        _sceneId = sceneId;
        StartTimer();
    }

    /// <summary>An announcement. The countdown begins in town.</summary>
    public void SetTime(Maintenance maintenance) => (_maintenance, _firstMessage) = (maintenance, true);

    /// <summary>Shows the announcement, and returns to the title shortly before that time.</summary>
    /// <param name="time">In Unix milliseconds.</param>
    public void ReserveIntroMove(long time)
    {
        _crReserved?.Stop();
        if (time <= 0) return;
        _crReserved = StartRoutine(CrToIntro(time - MillisecondsBefore));
        ShowMinutes(MinutesUntil(time));
    }

    public void ShowSystemMsg(string message)
    {
        if (_view != null) _view.ShowSystemMsg(message);
    }

    /// <summary>Says why the server closes.</summary>
    public void ShowSystemMsg(MessageType type) => ShowSystemMsg(LocalText.GetSystemString($"Check_{type}"));

    public void ShowSystemMsgStringId(string id) => ShowSystemMsg(LocalText.GetString(id));

    /// <summary>Ends what was announced: the player is back on the title.</summary>
    public void Clear()
    {
        StopAllRoutines();
        (_coTimer, _crReserved, _maintenance, _firstMessage, _sceneId) = (null, null, null, false, SceneId.Intro);
    }

    private void StartTimer()
    {
        bool isCalm = _sceneId is SceneId.Lobby or SceneId.FirstUserStory;
        if (_firstMessage && isCalm && _coTimer == null && _maintenance is { StartDt: > 0, IsMaintenance: false }) _coTimer = StartRoutine(Co_Timer());
    }

    private IEnumerator Co_Timer()
    {
        const float SettleIn = 2;
        _firstMessage = false;
        yield return Wait.RealSeconds(SettleIn);
        int? call = Calls[0];
        while (call != null && _maintenance is { } announced)
        {
            double minutes = MinutesUntil(announced.StartDt);
            if (minutes <= 0) break;
            if (_firstMessage)
            {
                // A newer announcement. Its first call was heard when it came in.
                (_firstMessage, call) = (false, NextCall(minutes));
            }
            else if (minutes <= call)
            {
                ShowMinutes(minutes);
                call = NextCall(minutes);
            }

            yield return Wait.RealSeconds(Look);
        }

        _coTimer = null;
    }

    private static IEnumerator CrToIntro(long time)
    {
        while (Util.GetCurrentTimeStampMilliseconds() < time) yield return Wait.RealSeconds(Look);
        GameService.Instance.PlatformService.Restart();
    }

    private static double MinutesUntil(long time) => (time - Util.GetCurrentTimeStampMilliseconds()) / 60_000d;

    private void ShowMinutes(double minutes)
    {
        string number = Math.Max(0, minutes).ToString("N0", CultureInfo.InvariantCulture);
        ShowSystemMsg(string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString("SYS_MSG_NOTICE_CHECKING"), number));
    }
}
