using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using TavernType = Game.Features.Tavern.TavernPack.TavernType;

namespace Game.Features.Tavern;

/// <summary>One of the calls on the tavern's board, with those who may come.</summary>
public sealed class TavernPackListItem : ListItem<TavernPack>
{
    [Bind] private Image _imgPack;
    [Bind] private GameObject _goHeroPack;
    [Bind] private GameObject _goHelperPack;
    [Bind] private GameObject _goHero;
    [Bind] private Image _imgHero;
    [Bind] private Image _imgHeroGround;
    [Bind] private Image _imgHeroFrame;
    [Bind] private Image? _imgColorSymbol;
    [Bind] private Text _txtTitle;
    [Bind] private Countdown _time;
    [Bind] private GameObject _objBadge;
    [Bind] private GameObject _goNew;
    [Bind] private GameObject _goSale;

    protected override void Show(TavernPack pack)
    {
        SetUIEffectModeInGroup(pack.Unlock ? UIEffectMode.None : UIEffectMode.GrayScale);
        _txtTitle.Value = LocalText.GetString(pack.Title);
        _goHeroPack.SetActive(pack.Type == TavernType.Hero);
        _goHelperPack.SetActive(pack.Type == TavernType.Helper);
        _goHero.SetActive(pack.Hero != null);
        if (pack.Hero is { } hero)
        {
            _imgHero.Sprite = AtlasService.GetUnitLargeIcon(hero.ResourceId, ResourceType.Illust);
            _imgHeroGround.Sprite = AtlasService.GetCardGround(hero.ColorType);
            _imgHeroFrame.Sprite = AtlasService.GetCardFrame(hero.ColorType, hero.BirthGrade);
            ShowColorSymbol(_imgColorSymbol, AtlasService.GetTavernPackPickupAttributeIcon(hero.ColorType));
        }

        if (pack.Type == TavernType.Pickup) _imgPack.Sprite = pack.Hero is { } guest ? AtlasService.GetTavernPackIcon(guest.ColorType) : AtlasService.GetTavernPackRestIcon();
        _time.GameObject.SetActive(pack.ChangesAt > 0);
        _time.Begin(pack.ChangesAt, write: _ => UIUtils.GetRestTimeAtString(pack.ChangesAt));
        _objBadge.SetActive(pack.Unlock && DrawPrice.Of(pack.Draw, isTen: true, isSale: false).HasFirst);
        _goNew.SetActive(pack.Type == TavernType.Pickup && DataManager.Tavern.IsNewPickup(pack.Draw.Id, pack.StartDate, pack.EndDate));
        _goSale.SetActive(pack.IsSale);
    }
}
