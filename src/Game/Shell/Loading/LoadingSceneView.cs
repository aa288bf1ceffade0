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
    private const string DarkTown = "loading_town";
    private const string LitTown = "loading_town_lit";

    [Bind] private GameObject _trBgLoadingParent;
    [Bind] private LoadingBgView _loadingBgView;

    /// <summary>Null when there is no such layout.</summary>
    public static async Task<Layout?> ReadPictureAsync(LoadingSceneData loadingSceneData)
    {
        var picture = ResourceManager.LoadResource<Layout>(Folder + AsItIsNow(loadingSceneData.PrefabResourceName), ResourceManager.Bundle.ui_outgame);
        if (picture != null) await picture.LoadPicturesAsync();
        return picture;
    }

    /// <summary>Above the town the Great Lantern burns, or does not, just as the player will find it there.</summary>
    private static string? AsItIsNow(string? picture) =>
        picture is not (DarkTown or LitTown) ? picture : DataManager.Campaign.IsGreatLanternLit ? LitTown : DarkTown;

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
