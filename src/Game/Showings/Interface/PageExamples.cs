using Game.Features.Bag;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;

namespace Game.Showings.Interface;

/// <summary>A way to open each page with what <see cref="ExamplePlayer"/> owns.</summary>
public static class PageExamples
{
    public static IReadOnlyDictionary<PageId, Action<GameService>> All { get; } = new Dictionary<PageId, Action<GameService>>
    {
        [PageId.Inventory] = static game => Start<InventoryContent>(game),
    };

    /// <summary>Returns when the page is there, so that a picture does not come before.</summary>
    private static void Start<T>(GameService game) where T : ContentBase, new()
    {
        var content = game.GameObject.GetOrAdd<T>();
        content.OnInitialize();
        var opening = content.OnStartContentAsync();
        while (!opening.IsCompleted) FrameLoop.Step();
    }
}
