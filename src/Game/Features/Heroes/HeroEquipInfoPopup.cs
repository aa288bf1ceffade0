/*
 * Shows one equipped piece and leads on to reinforcing it or changing its passive skill. Open
 * draws once through UpdateView, and the content calls UpdateView again when the piece changes
 * while the popup is open. State is read afresh from the content each time, so nothing about the
 * piece is kept here. Button handlers are attached in OnStarted and hand the work to the content.
 */
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>What a piece of equipment adds, its passive skill, and what can be done with it now.</summary>
public sealed class HeroEquipInfoPopup : Popup<HeroEquipInfoContent>
{
    private const float InfoWidth = 564;

    [Bind] private Text _txtItemName;
    [Bind] private Text _txtItemDesc;
    [Bind] private EquipListItem _item;
    [Bind] private HeroEquipReinforceStatInfo _statInfo;
    [Bind] private HeroEquipPassiveSlot _passive;
    [Bind] private Text _txtNoPassive;
    [Bind] private Button _btnPassiveInfo;
    [Bind] private Button _btnLock;
    [Bind] private GameObject _goLock;
    [Bind] private GameObject _goUnlock;
    [Bind] private GameObject _goKeys;
    [Bind] private Button _btnReinforce;
    [Bind] private Button _btnChange;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
    }

    public void UpdateView()
    {
        var piece = _content.Piece;
        bool hasPassive = piece.HasPassive;
        _txtItemName.Value = LocalText.GetString(piece.ItemData?.StrName);
        _txtItemDesc.Value = LocalText.GetString(piece.ItemData?.StrDesc);
        _item.UpdateView(piece);
        // The second list is empty because only the present stats are shown;
        // HeroEquipReinforcePopup passes those of the next step there.
        _statInfo.SetData(piece.Step.Stats, []);
        _passive.GameObject.SetActive(hasPassive);
        _passive.SetData(piece.PassiveSkillId);
        _txtNoPassive.GameObject.SetActive(!hasPassive);
        _txtNoPassive.Value = LocalText.GetStringFormat("Equip_Reinforce_Release_Impossible", _content.ReleaseLevel);
        // Locking needs both a passive skill to lock and a hero that the player has acquired.
        _btnLock.GameObject.SetActive(hasPassive && _content.IsAcquiredHero);
        _goLock.SetActive(piece.IsPassiveSkillLocked);
        _goUnlock.SetActive(!piece.IsPassiveSkillLocked);
        _goKeys.SetActive(_content.IsAcquiredHero);
        _btnChange.GameObject.SetActive(hasPassive);
        // HasStep is false when the piece's current step has no data or a first price of 0, and
        // then there is nothing to press.
        _btnReinforce.GameObject.SetActive(_content.HasStep);
        // Only the wording differs: once ReinforceCount equals the release level the button offers
        // the release, but a click takes the same path through OnReinforcePopup.
        _btnReinforce.Text = LocalText.GetString(_content.IsFull ? "Equipment_Btn_Release" : "Equipment_Btn_Reinforce");
    }

    protected override void OnStarted()
    {
        _btnPassiveInfo.Clicked += () =>
        {
            TooltipManager.ShowNameTitleBodyTooltip(
                LocalText.GetString("Common_Passive"), "", LocalText.GetString("Equip_Passive_Info"), TooltipPivotType.Down, TextAlign.Center, InfoWidth);
            // Placed after the tooltip is shown, half the button's height away from the button's
            // position.
            TooltipManager.SetPosition(_btnPassiveInfo.Transform.Position + new Vector2(0, _btnPassiveInfo.Transform.Size.Y / 2));
        };
        _btnLock.Clicked += () => _content.OnLock();
        _btnReinforce.Clicked += () =>
        {
            // This popup goes first, so that the next one does not open on top of it.
            Close();
            _content.OnReinforcePopup();
        };
        _btnChange.Clicked += () =>
        {
            Close();
            _content.OnPassiveChangePopup();
        };
    }
}
