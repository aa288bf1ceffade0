/*
 * Introduces guilds to a newcomer: back and find both leave by the escape route, while next hands
 * over to GuildUnLockContent.OnNext.
 */
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>What guilds are good for.</summary>
public sealed class GuildUnLockPage : Page
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnNext;
    [Bind] private Button _btnFind;

    public override PageId GetId() => PageId.GuildUnlock;

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnFind.Clicked += () => OnClick_Escape();
        _btnNext.Clicked += GuildUnLockContent.OnNext;
    }
}
