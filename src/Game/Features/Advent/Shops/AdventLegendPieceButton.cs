using Game.Services.Texts;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Shops;

/// <summary>The tab of a season's stall.</summary>
public sealed class AdventLegendPieceButton : ContentViewBase
{
    [Bind] private Toggle _btn;
    [Bind] private Image _imgIcon;

    private int _adventLobbyId;
    private string _type = "";

    /// <summary>Hears of a tap, with the id of the parade.</summary>
    [NotInLayout]
    public Action<int>? ClickEvent { get; set; }

    public void SetView(int adventLobbyId)
    {
        _adventLobbyId = adventLobbyId;
        if (MetaTableManager.AdventLobbyRepository.Get(adventLobbyId) is not { } row) return;
        _type = row.AdventType.LowerName();
        _btn.Text = LocalText.GetStringFormat("Advent_Shop_Category_Title_Legend_Piece", LocalText.GetString(MetaTableManager.AdventShopRepository.Get(row.ShopId)?.StrName));
        SetBtnEnable(0);
    }

    /// <summary>Of all tabs the one of this parade is on.</summary>
    public void SetBtnEnable(int adventLobbyId)
    {
        bool isOn = adventLobbyId == _adventLobbyId;
        _btn.SetQuietly(isOn);
        _imgIcon.Sprite = AtlasService.GetAdvent($"advent_shop_btn_{_type}{(isOn ? "_c" : "")}");
    }

    protected override void OnStarted() => _btn.Changed += _ =>
    {
        // The shop that is shown decides which tab is on.
        SetBtnEnable(_adventLobbyId);
        ClickEvent?.Invoke(_adventLobbyId);
    };
}
