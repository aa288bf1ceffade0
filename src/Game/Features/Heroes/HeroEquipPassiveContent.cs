using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvCore.Logics;
using QvCore.Models;
using QvEngine.Storage;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Heroes;

/// <summary>
/// Another passive skill for a piece of equipment. It is drawn face down for a price; then the player keeps the old one, takes the new one, or
/// draws again, until the server's time is up. What was not taken by then is lost.
/// </summary>
public sealed class HeroEquipPassiveContent : ContentBase
{
    private HeroDetailContent _detail = null!;
    private int _index;
    private HeroEquipPassiveChangePopup? _view;
    private HeroEquipPassiveChangeResultPopup? _result;
    private Popup? _question;

    public EquipListItem.EquipListItemData Piece => _detail.Row.EquipListItemDatas[_index];

    /// <summary>What was drawn last.</summary>
    public int NewPassiveSkillId { get; private set; }

    /// <summary>Unix milliseconds.</summary>
    public long ExpiresAt { get; private set; }

    public List<Price> Price => PriceRow is { } row ? Logics.Growth.GetReinforcePrice(row) : [];

    private static EquipmentReinforceData? PriceRow => MetaTableManager.EquipmentReinforceRepository.GetPassiveChangeData();

    private static string OfferKey => string.Create(CultureInfo.InvariantCulture, $"EquipPassiveOffer_{DataManager.User.UserId}");

    /// <param name="detail">Whose equipment it is.</param>
    /// <param name="index">Weapon, armour or accessory.</param>
    public void SetData(HeroDetailContent detail, int index) => (_detail, _index) = (detail, index);

    /// <summary>What the server keeps for the player is theirs to choose, also when the game ended meanwhile.</summary>
    public override void OnStartContent()
    {
        PopupManager.OpenPopup(PopupId.HeroEquipPassiveChange, popup =>
        {
            _view = (HeroEquipPassiveChangePopup)popup;
            _view.OnInitialize(this);
        });
        if (Preferences.GetString(OfferKey).Split(' ') is [var hero, var piece, var skill, var end] && hero == $"{_detail.Row.Id}" && piece == $"{_index}"
            && int.TryParse(skill, out int skillId) && long.TryParse(end, out long expiresAt) && expiresAt > Util.GetCurrentTimeStampMilliseconds()) ShowOffer(skillId, expiresAt);
    }

    public void OnLock() => _detail.OnReqLockEquipPassiveSkill(_index, !Piece.IsPassiveSkillLocked);

    /// <summary>Shows all that this piece can get.</summary>
    public void OnPassiveList() => PopupManager.OpenPopup(PopupId.HeroEquipPassiveList, popup => ((HeroEquipPassiveListPopup)popup).SetData(
        Piece.PassiveSkillId, MetaTableManager.EquipmentPassiveRepository.GetPassiveIds((EquipmentCategory)_index)));

    public void OnChangeConfirmPop() => Ask("Equip_Change_Passive_Check_New_Passive", "Equip_Change_Passive_Draw", OnChange, Stake.Spends);

    public void OnRetryConfirmPop()
    {
        if (PriceRow is not { } price) return;
        PopupManager.OpenMessageCurrencyPopup2_ConfirmCancel(
            price.Currency1, price.Currency2, price.CurrencyAmount1, price.CurrencyAmount2, LocalText.GetString("Equip_Change_Passive_Title"),
            LocalText.GetString("Equip_Change_Passive_New_And_New_Passive"), LocalText.GetString("Equip_Change_Passive_Again"), OnChange);
        _question = PopupManager.GetTopPopup();
    }

    public void OnSelectConfirmPop(bool isNewPassive) =>
        Ask(
            isNewPassive ? "Equip_Change_Passive_New_Passive" : "Equip_Change_Passive_Remain_Passive", "Equip_Change_Passive_Select",
            () => _detail.OnReqConfirmEquipPassiveSkill(_index, isNewPassive), Stake.Loses);

    /// <summary>What the player was just asked has no answer any more.</summary>
    public void OnTimeOutDonePop()
    {
        if (_question != null) _question.Close();
        Tell("Equip_Change_Passive_Time_Out");
    }

    /// <summary>The server has drawn.</summary>
    public void OnResChange(int newPassiveSkillId, long expiresAt)
    {
        Preferences.SetString(OfferKey, string.Create(CultureInfo.InvariantCulture, $"{_detail.Row.Id} {_index} {newPassiveSkillId} {expiresAt}"));
        Preferences.Save();
        ShowOffer(newPassiveSkillId, expiresAt);
    }

    /// <summary>The server has noted the player's choice.</summary>
    public void OnResSelect()
    {
        Preferences.DeleteKey(OfferKey);
        Preferences.Save();
        if (_result != null) _result.StopTime();
        UpdateView();
        Tell(Piece.PassiveSkillId == NewPassiveSkillId ? "Equip_Change_Passive_New_Passive_Done" : "Equip_Change_Passive_Remain_Passive_Done");
    }

    /// <summary>The piece has changed.</summary>
    public void UpdateView()
    {
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    private void ShowOffer(int newPassiveSkillId, long expiresAt)
    {
        (NewPassiveSkillId, ExpiresAt) = (newPassiveSkillId, expiresAt);
        if (_result != null && _result.IsOpened) _result.ShowRoll();
        else PopupManager.OpenPopup(PopupId.HeroEquipPassiveChangeResult, popup =>
        {
            _result = (HeroEquipPassiveChangeResultPopup)popup;
            _result.OnInitialize(this);
        }, false);
        UpdateView();
    }

    private void Ask(string stringId, string deedId, Action confirmed, Stake stake)
    {
        PopupManager.OpenMessagePopup_Deed(LocalText.GetString("Equip_Change_Passive_Title"), LocalText.GetString(stringId), LocalText.GetString(deedId), stake, confirmed);
        _question = PopupManager.GetTopPopup();
    }

    private void OnChange() => _detail.OnReqChangeEquipPassiveSkill(_index);

    private void Tell(string stringId) => PopupManager.OpenMessagePopup(LocalText.GetString(stringId), () =>
    {
        if (_result != null && _result.IsOpened) _result.Close();
    });
}
