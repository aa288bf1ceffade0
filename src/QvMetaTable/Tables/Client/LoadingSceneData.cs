using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>What is shown while the scene or the page changes.</summary>
[CsvObject]
public sealed class LoadingSceneData
{
    public int Id { get; init; }

    /// <summary>The change of scene that the row is for; None when it is for a page.</summary>
    public SceneToSceneType SceneToScene { get; init; }

    /// <summary>The page that the row is for, by its name in any case.</summary>
    [Plain] public string? OpenPage { get; init; }

    /// <summary>The layout.</summary>
    [LayoutName("UI/OutGame/Loading/{0}")] public string? PrefabResourceName { get; init; }
    [Plain] public string? FxResourceName { get; init; }
    [StringKey] public string? TipTextString { get; init; }

    /// <summary>Further tips.</summary>
    [CsvListColumn("TextString", 5, 1)]
    [StringKey] public string?[] TextString { get; init; } = [];

    /// <summary>How often the row is drawn among those for the same change. 0 for never.</summary>
    public int Rate { get; init; }
}
