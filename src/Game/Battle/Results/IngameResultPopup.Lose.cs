using System.Globalization;
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Battle.Results;

/// <content>The battle is lost: the way on for diamonds, and ways to come back stronger.</content>
public sealed partial class IngameResultPopup
{
    [Bind] private Button _giveupBtn;
    [Bind] private Button _buttonContinue;
    [Bind] private UICurrency _uiTopCrystal;
    [Bind] private Text _txtNeedDiamondCount;
    [Bind] private Image _imgNeedDiamondIcon;
    [Bind] private Text _txtFailBody;
    [Bind] private GameObject _defButtons;
    [Bind] private Button _btnContract;
    [Bind] private Button _btnHeroUpgrade;
    [Bind] private UIBadge _markHeroUpgrade;
    [Bind] private Button _btnEquip;
    [Bind] private Button _btnQuickSales;

    private static bool CanSell => DataManager.ContentUnlock.IsOpen(ContentsType.FleaMarket)
        && DataManager.FleaMarket is { AutoCollection: not null, MainStall: not null } market && market.GetStallCount() > 0;

    /// <param name="heroes">The troop, which takes a nap.</param>
    public void SetFailView(IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Play("Ingame_Result_lose");
        SoundManager.PlayResultMusic();
        GameObject.SetActive(true);
        _transWin.SetActive(false);
        _transLose.SetActive(true);
        Offer(_btnContract, DataManager.ContentUnlock.IsOpen(ContentsType.Tavern), OnClick_Contract);
        Offer(_btnHeroUpgrade, DataManager.ContentUnlock.IsOpen(ContentsType.Hero), OnClick_HeroGrow);
        Offer(_btnEquip, DataManager.ContentUnlock.IsOpen(ContentsType.Equip), OnClick_EquipGrow);
        Offer(_btnQuickSales, CanSell, OnClick_QuickSale);
        _defButtons.SetActive(Array.Exists([_btnContract, _btnHeroUpgrade, _btnEquip, _btnQuickSales], static way => way.GameObject.ActiveSelf));

        // Levels help the soonest, and in town no mark tells of them. As long as what helps this troop costs nothing, it is louder than another try for diamonds.
        bool canGrow = heroes.Any(static hero => DataManager.Hero.CanLevelUp(hero.UnitMetaId) || DataManager.Hero.CanHeroGrow(hero.UnitMetaId));
        _markHeroUpgrade.SetActive(canGrow);
        canGrow &= _btnHeroUpgrade.GameObject.ActiveSelf;
        _btnHeroUpgrade.GameObject.GetOrAdd<Looks>().Turn("on", canGrow);
        _buttonContinue.GameObject.GetOrAdd<Looks>().Turn("quiet", canGrow);
        _spineFail.Show(heroes);
        _title.SetLoseTitle();
        StartRoutine(OpenToTouches());
    }

    /// <summary>Another try has its price, which stands on the key.</summary>
    public void AddRetryBtn(long needAmount, Action? click)
    {
        _uiTopCrystal.SetActive(true);
        _uiTopCrystal.SetData(InventoryDataManager.CommonDiaId, RewardType.Currency);
        _txtNeedDiamondCount.Value = needAmount.ToString(CultureInfo.InvariantCulture);
        _imgNeedDiamondIcon.Sprite = AtlasService.GetCurrencyMediumIcon(InventoryDataManager.CommonDiaId);
        // Another try at a float of the parade is free. Its leader has a result of his own.
        _txtFailBody.Value = LocalText.GetString(DataManager.GameMode.GameMode == GameMode.Advent ? "Contents_Fail_Float_Body" : "Contents_Fail_Body");
        _buttonContinue.GameObject.SetActive(true);
        _buttonContinue.Text = LocalText.GetString("Ingame_Result_Fight_On");
        _buttonContinue.SetClick(click);
    }

    public void RemoveRetryBtn()
    {
        _txtFailBody.Value = LocalText.GetString("Contents_Fail_End_Body");
        _uiTopCrystal.SetActive(false);
        _buttonContinue.SetClick(null);
        _buttonContinue.GameObject.SetActive(false);
    }

    /// <summary>Far below a stage's level another try hardly helps, which nothing on the board tells.</summary>
    public void ExplainSoftHits() => _txtFailBody.Value = LocalText.GetString("Contents_Fail_Level_Body");

    /// <summary>What happens when the player leaves it at that. As long as the battle can go on, only its key gives it up, and no tap that was meant for the board.</summary>
    public void AddClose(Action? action)
    {
        _giveupBtn.SetClick(action);
        _bgBtn.SetClick(() =>
        {
            if (!_buttonContinue.GameObject.ActiveSelf) action?.Invoke();
        });
    }

    private static void Offer(Button way, bool isShown, Action click)
    {
        way.GameObject.SetActive(isShown);
        way.SetClick(isShown ? click : null);
    }
}
