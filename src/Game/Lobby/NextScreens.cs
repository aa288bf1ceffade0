using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Lobby;

/// <summary>
/// Reads the screens that the player is likely to open from the town while they only look at it, the likeliest first. So the first tap on
/// each is followed as quickly as every later one.
/// </summary>
internal static class NextScreens
{
    private const float SecondsBetween = 0.05f;

    private static readonly string[] Paths =
    [
        PageManager.PathOf(PageId.Heroes),
        PageManager.PathOf(PageId.HeroDetail),
        PopupManager.PathOf(PopupId.PackageshopMain),
        PageManager.PathOf(PageId.Inventory),
        PageManager.PathOf(PageId.Territory),
        PageManager.PathOf(PageId.Outside),
        PageManager.PathOf(PageId.DeckSetup),
        PageManager.PathOf(PageId.Guild),
        PageManager.PathOf(PageId.Advent),
        PageManager.PathOf(PageId.InitializationHero),
        PopupManager.PathOf(PopupId.Event),
    ];

    /// <param name="isOver">Whether the player has left.</param>
    public static async Task GetReady(Func<bool> isOver)
    {
        await Font.ReadAheadAsync();
        foreach (string path in Paths)
        {
            // A finger on the screen moves something or opens another screen, and a series of battles only passes through.
            do await Wait.RealSeconds(SecondsBetween);
            while (!isOver() && (InputState.AnythingDown || GameService.Instance.RepeatBattleService.IsRepeatRunning));
            if (isOver()) return;
            await LayoutLibrary.ReadInRestAsync(path);
        }
    }
}
