using Game.Features.Fates;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;

namespace Play.Tests.Data;

/// <summary>Fates with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class FateTest : IDisposable
{
    private const int Sisters = 2, First = 1018, Second = 1009;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Heroes_who_found_each_other_bring_a_present_once()
    {
        _game.Arrange(static player => player.Grant(QvApiModels.Inventory.Private.TransactionReason.Test, LocalServer.Inventory.Goods.Hero(First, 1), LocalServer.Inventory.Goods.Hero(Second, 1)));
        _game.Arrive();
        var popups = _game.OpenStage();
        var fates = ContentBase.OfScene<FateContent>();
        _ = fates.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is FatePage { IsOpened: true });
        Assert.True(fates.ItemDatas.Find(static fate => fate.MetaData.Id == Sisters) is { ProgressCount: 1, IsRedDot: true });

        fates.OnDetailPage(Sisters);
        var detail = ContentBase.OfScene<FateDetailContent>();
        Assert.True(detail.ItemDatas[0] is { IsComplete: true, IsRewarded: false, IsApply: true });
        Assert.True(detail.ItemDatas[1] is { IsComplete: false, IsRewarded: false });
        long dia = SignedInGame.Data.Inventory.Dia;
        var step = detail.ItemDatas[0];
        _ = detail.OnReqRewarded(step);
        _ = detail.OnReqRewarded(step);
        _ = detail.OnReqRewarded(detail.ItemDatas[1]);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.True(SignedInGame.Data.Inventory.Dia > dia && detail.ItemDatas[0].IsRewarded);

        popups.CloseAll();
        GameService.Instance.PageManager.CurrentPage!.Close();
        Assert.True(fates.ItemDatas.Find(static fate => fate.MetaData.Id == Sisters) is { IsRedDot: false });
    }
}
