using Game.Services.Delivery;
using Game.Shell;
using QvEngine;

namespace Game.Services.Films;

/// <summary>Shows films over the scene. A scene without a place for them shows none, and nobody waits for one there.</summary>
public sealed class VideoManager : Component
{
    /// <summary>The prologue that came with the game.</summary>
    public const string OwnPrologue = $"Video/{FileName}";

    private const string FileName = "prologue.webm";

    private readonly UIMovieDownload _downloads = new();
    private VideoView? _view;

    /// <summary>On what occasion the prologue is shown.</summary>
    public enum PlayStep
    {
        /// <summary>At the first start. Whether it is watched to its end is worth an event.</summary>
        Intro,

        /// <summary>From the library.</summary>
        Story,
    }

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene)
    {
        _view = scene.GetSceneView()?.GetVideoView();
        if (_view != null) _view.GameObject.SetActive(false);
    }

    /// <summary>The address of the prologue in the player's language.</summary>
    public static async Task<string> GetVideoPath() =>
        $"{await UIMovieDownload.GetHost()}/Video/{Util.ConvertLanguage(GameService.Instance.GetLocalizeType()).LowerName()}/{FileName}";

    /// <param name="playStep">The occasion.</param>
    /// <param name="done">Runs once, when the film is over or was skipped, or cannot be shown.</param>
    /// <param name="skipAfter">After how many seconds the player may skip it.</param>
    /// <param name="showLoadingNotify">Shows the sign of waiting until the first picture is there.</param>
    public void PlayIntroVideo(PlayStep playStep, Action? done, float skipAfter = 10, bool showLoadingNotify = false) =>
        Play(playStep, FindPrologue, skipAfter, showLoadingNotify, done);

    /// <param name="playStep">The occasion.</param>
    /// <param name="path">In the package, or an address: such a film is fetched once and kept.</param>
    /// <param name="skipAfter">Null for a film that cannot be skipped.</param>
    /// <param name="showLoadingNotify">Shows the sign of waiting until the first picture is there.</param>
    /// <param name="done">Runs once, when the film is over or was skipped, or cannot be shown.</param>
    public void PlayVideo(PlayStep playStep, string path, float? skipAfter, bool showLoadingNotify, Action? done) =>
        Play(playStep, () => Uri.IsWellFormedUriString(path, UriKind.Absolute) ? _downloads.LoadVideoPlayer(path) : Task.FromResult(path), skipAfter, showLoadingNotify, done);

    /// <summary>Ends the film. Whoever waits for its end is not told.</summary>
    public void StopVideo()
    {
        if (_view != null) _view.StopVideo();
    }

    private void Play(PlayStep playStep, Func<Task<string>> find, float? skipAfter, bool showLoadingNotify, Action? done)
    {
        if (_view == null) done?.Invoke();
        else _view.PlayMovie(playStep, find(), skipAfter, showLoadingNotify, done);
    }

    /// <summary>The host's prologue; the one that came with the game when the host has none or cannot be reached.</summary>
    private async Task<string> FindPrologue()
    {
        try
        {
            string address = await GetVideoPath();
            if (await _downloads.Has(address)) return await _downloads.LoadVideoPlayer(address);
        }
        catch (Exception fault) when (Downloads.IsFailure(fault) || fault is InvalidOperationException)
        {
            Log.Warning($"The prologue is the game's own: {fault.Message}");
        }

        return OwnPrologue;
    }
}
