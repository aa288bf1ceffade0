using Game.Services.Assets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Tables.Client;

namespace Game.Shell.Loading;

/// <summary>Holds the picture of the way, and lets the new scene shine through it in the end.</summary>
public sealed class LoadingSceneView : SceneViewBase
{
    private const string Folder = "UI/OutGame/Loading/";

    [Bind] private GameObject _trBgLoadingParent;
    [Bind] private LoadingBgView _loadingBgView;

    /// <summary>Null when there is no such layout.</summary>
    public static async Task<Layout?> ReadPictureAsync(LoadingSceneData loadingSceneData)
    {
        var picture = ResourceManager.LoadResource<Layout>(Folder + loadingSceneData.PrefabResourceName, ResourceManager.Bundle.ui_outgame);
        if (picture != null) await picture.LoadPicturesAsync();
        return picture;
    }

    /// <summary>Without a picture the way goes on before the plain ground.</summary>
    public void SetData(LoadingSceneData loadingSceneData, Layout? picture)
    {
        if (picture != null) picture.Create<LoadingUIView>(_trBgLoadingParent).SetData(loadingSceneData, false);
    }

    public async Task Hide()
    {
        if (this == null) return;
        _loadingBgView.Hide();
        await Wait.RealSeconds(_loadingBgView.GetTransitionDuration());
    }
}
