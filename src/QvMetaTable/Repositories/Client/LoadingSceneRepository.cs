using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>What is shown while the scene or the page changes.</summary>
public sealed class LoadingSceneRepository : QvDictRepository<LoadingSceneData, int>
{
    public override string TableFileName => "loading_scene_data";

    public bool HasSceneToSceneKey(SceneToSceneType sceneToSceneType) => GetSceneToSceneValues(sceneToSceneType) != null;

    /// <summary>Whether a page, given by its name in any case, has something to show while it opens.</summary>
    public bool HasOpenPageKey(string openPage) => GetPageValues(openPage) != null;

    /// <summary>The rows for a change of scene, or null when it has none.</summary>
    public List<LoadingSceneData>? GetSceneToSceneValues(SceneToSceneType sceneToSceneType) =>
        GetRows(row => row.SceneToScene == sceneToSceneType);

    /// <summary>The rows for a page, or null when it has none.</summary>
    public List<LoadingSceneData>? GetPageValues(string openPage) =>
        GetRows(row => !string.IsNullOrEmpty(row.OpenPage) && row.OpenPage.Equals(openPage, StringComparison.OrdinalIgnoreCase));

    protected override int KeySelector(LoadingSceneData row) => row.Id;

    private List<LoadingSceneData>? GetRows(Func<LoadingSceneData, bool> isWanted)
    {
        List<LoadingSceneData> rows = [.. GetValues().Where(isWanted)];
        return rows.Count > 0 ? rows : null;
    }
}
