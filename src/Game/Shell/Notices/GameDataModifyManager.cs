/*
 * Repeats a reminder through one flag and one routine. SetTime raises the flag on a development
 * server, OnSceneChange supplies the view and the scene, and both end in StartTimer, which starts
 * the routine only in the lobby or the first story. Clear drops the flag and the routine.
 */
using System.Collections;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Routines;

namespace Game.Shell.Notices;

/// <summary>Reminds testers every minute that there is new data, until they start the game again.</summary>
public sealed class GameDataModifyManager : Component
{
    private const float SettleIn = 2, Pause = 60;

    private MaintenanceView? _view;
    private Routine? _coTimer;
    private SceneId _sceneId;
    private bool _showMessage;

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

    /// <summary>The server has new tables.</summary>
    public void SetTime()
    {
        if (!GameService.Instance.CDNConfig.IsDevServer) return;
        _showMessage = true;
        StartTimer();
    }

    /// <summary>The game starts again, and reads the new tables.</summary>
    public void Clear()
    {
        _coTimer?.Stop();
        (_coTimer, _showMessage, _sceneId) = (null, false, SceneId.Intro);
    }

    private void StartTimer()
    {
        // Stopping first keeps two routines from running side by side; each scene change begins
        // again with the settling wait.
        _coTimer?.Stop();
        if (_showMessage && _sceneId is (SceneId.Lobby or SceneId.FirstUserStory)) _coTimer = StartRoutine(Co_Timer());
    }

    private IEnumerator Co_Timer()
    {
        yield return Wait.RealSeconds(SettleIn);
        while (_showMessage)
        {
            // The view is looked up each round, so a scene without one skips the message but keeps
            // the loop going.
            if (_view != null) _view.ShowGameDataModifyMsg(LocalText.GetString("Common_Notice_Metadata_Renew"));
            yield return Wait.RealSeconds(Pause);
        }
    }
}
