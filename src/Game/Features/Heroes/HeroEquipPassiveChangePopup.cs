/*
 * Offers to draw another passive skill for a piece, showing the current one beside a face-down
 * card. UpdateView redraws from the content on Open and whenever the content reports a change, and
 * leaves its verdict in the LooksEnabled of the change button. The click handler reads that flag:
 * it either asks for confirmation through the content or tells the player what stands in the way.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>The passive skill as it is, and a card that hides the next one. A locked one cannot be changed.</summary>
public sealed class HeroEquipPassiveChangePopup : Popup<HeroEquipPassiveContent>
{
    [Bind] private EquipListItem _item;
    [Bind] private Text _txtItemName;
    [Bind] private HeroEquipPassiveSlot _curPassive;
    [Bind] private HeroEquipPassiveSlot _newPassive;
    [Bind] private HeroUpConsumeListItem[] _costs = [];
    [Bind] private Button _btnLock;
    [Bind] private GameObject _goLock;
    [Bind] private GameObject _goUnlock;
    [Bind] private Button _btnPassiveList;
    [Bind] private Button _btnChange;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
    }

    public void UpdateView()
    {
        var piece = _content.Piece;
        bool isLocked = piece.IsPassiveSkillLocked;
        _item.UpdateView(piece);
        _txtItemName.Value = LocalText.GetString(piece.ItemData?.StrName);
        _curPassive.SetData(piece.PassiveSkillId);
        // The card only shows its back here, so it needs no skill; the text on it tells whether
        // the lock forbids a draw.
        _newPassive.SetActiveSlot(false);
        _newPassive.SetBackText(LocalText.GetString(isLocked ? "Equip_Reinforce_Get_Passive_Reject" : "Equipment_Reinforce_Get_Passive"));
        _goLock.SetActive(isLocked);
        _goUnlock.SetActive(!isLocked);
        // Show fills the cost rows and also returns whether the price can be paid.
        bool canPay = HeroUpConsumeListItem.Show(_costs, [.. _content.Price.Select(HeroDetailContent.ToCost)]);
        _btnChange.LooksEnabled = canPay && !isLocked;
    }

    protected override void OnStarted()
    {
        _btnLock.Clicked += () => _content.OnLock();
        _btnPassiveList.Clicked += () => _content.OnPassiveList();
        _btnChange.Clicked += () =>
        {
            // LooksEnabled is checked here because the handler also answers clicks on a button
            // that looks disabled. The lock is named before missing costs, so a locked piece that
            // the player cannot afford either gives the lock message.
            if (_btnChange.LooksEnabled) _content.OnChangeConfirmPop();
            else if (_content.Piece.IsPassiveSkillLocked) ToastManager.ShowSystemMsgStringId("Equip_Reinforce_Get_Passive_Reject");
            else HeroUpConsumeListItem.TellMissing(_costs);
        };
    }
}
