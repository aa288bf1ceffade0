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

    /// <summary>Without its layout the way goes on before the plain ground.</summary>
    public async Task SetData(LoadingSceneData loadingSceneData)
    {
        if (ResourceManager.LoadResource<Layout>(Folder + loadingSceneData.PrefabResourceName, ResourceManager.Bundle.ui_outgame) is not { } layout) return;
        await layout.LoadPicturesAsync();
        if (this == null) return;
        var art = layout.Create<LoadingUIView>(_trBgLoadingParent);
        art.SetData(loadingSceneData, false);
    }

    public async Task Hide()
    {
        if (this == null) return;
        _loadingBgView.Hide();
        await Wait.RealSeconds(_loadingBgView.GetTransitionDuration());
    }
}
