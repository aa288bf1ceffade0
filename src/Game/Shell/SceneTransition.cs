using Game.Lobby;
using Game.Services.Assets;
using Game.Shell.Loading;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Routines;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace Game.Shell;

/// <summary>One switch of scenes: straight, or through the loading scene when the tables have a picture for the way.</summary>
internal sealed class SceneTransition(SceneController controller)
{
    private const string LayoutFolder = "Scenes/";

    // The picture does not flash by.
    private const float PauseOnTheWay = 0.4f;

    public async Task LoadScene(SceneId from, SceneId to, int[] param)
    {
        List<Scene> left = [.. Scenes.Loaded.Where(static scene => !ReferenceEquals(scene, Scenes.Persistent))];
        Lock(left);
        if (ChooseLoadingData(from, to) is { } row) await GoThroughLoading(left, from, to, param, row);
        else
        {
            // The last picture stays until the new scene has begun: nobody sees what a film or a story leaves behind.
            using var picture = PictureHold.Begin(PictureHold.FirstReading);
            var scene = Find(await Load(to), to);
            await controller.OnSceneChangeAsync(from, to, scene, param);
            await Unload(left, from);
            scene.OnCompleteScene();
        }
    }

    /// <summary>What is left stays in sight for a while, but its keys would already work on the next scene.</summary>
    private static void Lock(List<Scene> scenes)
    {
        foreach (var scene in scenes)
            foreach (var root in scene.Roots) root.GetOrAdd<CanvasGroup>().IsInteractable = false;
    }

    /// <summary>By weight among the rows for this way. Null when none has any.</summary>
    internal static LoadingSceneData? Draw(IReadOnlyList<LoadingSceneData> rows)
    {
        int total = rows.Sum(static row => Math.Max(row.Rate, 0));
        int point = total > 0 ? Chance.Range(0, total) : 0;
        foreach (var row in rows)
            if ((point -= Math.Max(row.Rate, 0)) < 0) return row;
        return null;
    }

    private static LoadingSceneData? ChooseLoadingData(SceneId from, SceneId to)
    {
        // The first scenes come before the tables.
        if (!GameService.Instance.MetaTableManager.IsLoaded || !Enum.TryParse($"{from}To{to}", out SceneToSceneType way)) return null;
        return GameService.Instance.MetaTableManager.LoadingSceneRepository.GetSceneToSceneValues(way) is { } rows ? Draw(rows) : null;
    }

    private static async Task<Scene> Load(SceneId id)
    {
        var layout = await Read(id);
        var scene = Scenes.Add(id.GetString());
        Scenes.Activate(scene);
        layout.Create();
        return scene;
    }

    private static async Task<Layout> Read(SceneId id)
    {
        string path = LayoutFolder + id.GetString();
        await LayoutLibrary.ReadAheadAsync(path);
        var layout = LayoutLibrary.Load(path);
        await layout.LoadPicturesAsync();
        return layout;
    }

    private static IScene Find(Scene scene, SceneId id) =>
        scene.GetOnRoots<IScene>() ?? throw new InvalidOperationException($"The root of layout {LayoutFolder}{id.GetString()} is no scene.");

    private static async Task Unload(List<Scene> scenes, SceneId id)
    {
        foreach (var scene in scenes) Scenes.Unload(scene);
        await ResourceManager.UnLoadSceneResource(id.GetString());
    }

    private async Task GoThroughLoading(List<Scene> left, SceneId from, SceneId to, int[] param, LoadingSceneData row)
    {
        // What is left stays in sight until the picture is read, or the window would go dark between the two. Nor does a result that has just closed uncover its battle.
        var before = PictureHold.Begin();
        var picture = await LoadingSceneView.ReadPictureAsync(row);
        var between = await Load(SceneId.Loading);
        var loading = between.GetOnRoots<LoadingScene>();
        if (loading != null) loading.SetData(row, picture);
        await controller.OnSceneChangeAsync(from, SceneId.Loading, Find(between, SceneId.Loading), []);
        before.Dispose();

        // Old and new scene are never in memory together. Meanwhile the new one is read, each layout in a frame of its own.
        var pause = Wait.Seconds(PauseOnTheWay).AsTask();
        await Unload(left, from);
        await Read(to);
        if (to == SceneId.Lobby) await LobbyScene.ReadAheadAsync();
        var target = await Load(to);
        await pause;

        var scene = Find(target, to);
        controller.IsCovered = true;
        try
        {
            await controller.OnSceneChangeAsync(SceneId.Loading, to, scene, param);
            if (loading != null) await loading.Hide();
        }
        finally
        {
            controller.IsCovered = false;
        }

        Scenes.Unload(between);
        TouchDispatcher.IgnoreRepeat();
        scene.OnCompleteScene();
    }
}
