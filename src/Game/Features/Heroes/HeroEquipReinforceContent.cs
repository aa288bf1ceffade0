using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;

namespace Game.Features.Heroes;

/// <summary>
/// The next step of a piece of equipment. At the release level a piece is full; unleashing it is a step of its own, which gives it a passive
/// skill and more levels.
/// </summary>
public sealed class HeroEquipReinforceContent : ContentBase
{
    private HeroDetailContent _detail = null!;
    private HeroEquipReinforcePopup? _view;

    /// <summary>The piece as it is now, as soon as one was opened.</summary>
    public EquipListItem.EquipListItemData? Piece { get; private set; }

    public bool IsRelease { get; private set; }

    /// <summary>Whether there is a step here: the release is offered only where it was asked for.</summary>
    public bool HasStep => Piece?.Step.Data is { CurrencyAmount1: > 0 } && (IsRelease || Piece.ReinforceCount != _detail.ReleaseLevel);

    public void SetData(HeroDetailContent detail, EquipListItem.EquipListItemData piece, bool isRelease = false) => (_detail, Piece, IsRelease) = (detail, piece, isRelease);

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.HeroEquipReinforce, popup =>
    {
        _view = (HeroEquipReinforcePopup)popup;
        _view.OnInitialize(this);
    });

    public void OnReinforce() => _detail.OnReqEquipReinforce(Piece!.Index);

    /// <summary>After the server has corrected what was shown.</summary>
    public void UpdateData(EquipListItem.EquipListItemData piece)
    {
        Piece = piece;
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>The piece has become better: shows it.</summary>
    public void SetResultData(EquipListItem.EquipListItemData piece, int originalLevel, int newLevel, int passiveSkillId)
    {
        // In older games a piece could be past the release without a passive skill, and gains it now.
        bool isReleased = originalLevel == _detail.ReleaseLevel, hadPassive = Piece is { PassiveSkillId: > 0 };
        (Piece, IsRelease) = (piece, false);
        var result = new HeroEquipReinforceResultPopup.ResultData(piece, originalLevel, newLevel, isReleased, isReleased || !hadPassive ? passiveSkillId : 0);
        if (_view != null && _view.IsOpened) _view.PlayEffect(() => Open(result));
        else Open(result);
    }

    private static void Open(HeroEquipReinforceResultPopup.ResultData result) =>
        PopupManager.OpenPopup(PopupId.HeroEquipResult, popup => ((HeroEquipReinforceResultPopup)popup).SetData(result), false);
}
