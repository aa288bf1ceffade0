using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Tavern;

/// <summary>Mabel stirs, and whoever smells it comes.</summary>
public sealed class TavernPage : Page<TavernContent>
{
    private const string Music = "BGM_Tavern_Lobby";

    [Bind] private ListView _packs;
    [Bind] private Text _txtMileage;
    [Bind] private GameObject _goLegend;
    [Bind] private GameObject _goLegendSale;

    private List<TavernPack> _tabs = [];

    public override PageId GetId() => PageId.Tavern;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
        SoundManager.Play_BGM(Music);
    }

    public override void Close()
    {
        if (_content != null) _content.OnEndContent();
        base.Close();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _txtMileage.Value = UIUtils.ToMonetary(DataManager.Inventory.Mileage);
        _goLegend.SetActive(DataManager.Tavern.HaveLegendGachaSchedule());
        _goLegendSale.SetActive(DataManager.Tavern.IsAnyLegendGachaSale());
        _tabs = _content.Tabs;
        _packs.Init<TavernPackListItem>(_tabs.Count, UpdatePack);
        _packs.Refill();
    }

    private void UpdatePack(TavernPackListItem row, int index)
    {
        if (_content == null || index >= _tabs.Count) return;
        row.UpdateView(_tabs[index]);
        row.ClickEvent = pack => ContentBase.OfScene<TavernSwipeContent>().Open(_content.Packs, pack.Index);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Hero() => TavernContent.OnSelectHero();

    [Bind] private void OnClick_Mileage() => TavernContent.OnSelectMileageShop();

    [Bind] private void OnClick_Guide() => TavernContent.OnGuide();

    [Bind] private void OnClick_Legend() => _ = ContentBase.OfScene<TavernLegendGachaContent>().OnStartContentAsync();
}
