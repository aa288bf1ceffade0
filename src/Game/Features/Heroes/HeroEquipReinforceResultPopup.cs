/*
 * Shows the outcome of a reinforcement or release: the piece before and after, its stats, and a
 * passive skill if one was gained. SetData must come before Open, which reads the result at once.
 * With a new passive skill, Open starts a timer and shows the skip button; timer, tap and Escape
 * all lead to OnClick_Skip, which ends the stat animation and unfolds the skill. Without one,
 * neither timer nor button is used.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>The moment after: the piece before and after, what it adds now, and the passive skill that it may have gained.</summary>
public sealed class HeroEquipReinforceResultPopup : Popup
{
    private const float PassiveDelay = 1.5f;
    private const float Board = 500;
    private const float BoardWithPassive = 700;

    /// <summary>The levels from which the light around a piece changes.</summary>
    private static readonly int[] Grades = [5, 10, 15, 16];

    [Bind] private Transform _rtBoard;
    [Bind] private Text _txtTitle;
    [Bind] private EquipListItem _preItem;
    [Bind] private EquipListItem _curItem;
    [Bind] private Text _txtPreCount;
    [Bind] private Text _txtCurCount;
    [Bind] private GameObject[] _goGradeFxs = [];
    [Bind] private HeroEquipReinforceStatInfo _statInfo;
    [Bind] private HeroEquipPassiveSlot _newPassive;
    [Bind] private Button _btnSkip;

    private ResultData _data = null!;

    public void SetData(ResultData data) => _data = data;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        var piece = _data.Piece;
        _rtBoard.Height = _data.NewPassive > 0 ? BoardWithPassive : Board;
        _txtTitle.Value = LocalText.GetString(_data.IsReleased ? "Equipment_Release_Done" : "Equipment_Reinforce_Done");
        // The earlier piece is rebuilt from its old level, with passive skill 0 and no lock.
        _preItem.UpdateView(new EquipListItem.EquipListItemData(piece.EquipmentLvId, _data.OriCount, 0, false, 0));
        _curItem.UpdateView(piece);
        // Both items hide their own level, as the two texts below write it as +n.
        _preItem.SetActiveReinforceCount(false);
        _curItem.SetActiveReinforceCount(false);
        _txtPreCount.Value = Plus(_data.OriCount);
        _txtCurCount.Value = Plus(_data.NewCount);
        // Counts the thresholds reached and uses the sum as an index: level 4 gives 0, level 12
        // gives 2 (5 and 10), level 16 gives 4. At most one effect is lit, and none if the array
        // is too short for the index.
        int grade = Grades.Count(level => _data.NewCount >= level);
        for (int i = 0; i < _goGradeFxs.Length; i++) _goGradeFxs[i].SetActive(i == grade);
        // Both sets of stats come from the piece as it is now, looked up at the old and the new
        // level.
        _statInfo.SetData(piece.StepAt(_data.OriCount).Stats, piece.StepAt(_data.NewCount).Stats);
        _statInfo.ShowAni();
        _newPassive.GameObject.SetActive(false);
        _btnSkip.GameObject.SetActive(_data.NewPassive > 0);
        // The new skill waits 1.5 seconds, so that the stats are seen first.
        if (_data.NewPassive > 0) CallLater(PassiveDelay, OnClick_Skip);

        static string Plus(int count) => string.Create(CultureInfo.InvariantCulture, $"+{count}");
    }

    public override bool OnClick_Escape()
    {
        // The visible skip button means that the new skill is still to come; Escape then brings it
        // on, and only the next one reaches the base handling.
        if (!_btnSkip.GameObject.ActiveSelf) return base.OnClick_Escape();
        OnClick_Skip();
        return true;
    }

    protected override void OnStarted() => _btnSkip.Clicked += OnClick_Skip;

    private void OnClick_Skip()
    {
        // Drops the pending timer, so that the skill does not unfold a second time after a tap.
        CancelCalls();
        _statInfo.OnSkip();
        _btnSkip.GameObject.SetActive(false);
        if (_data.NewPassive > 0) _newPassive.Unfold(_data.NewPassive);
    }

    /// <param name="Piece">As it is now.</param>
    /// <param name="OriCount">Its level before.</param>
    /// <param name="NewCount">Its level now.</param>
    /// <param name="IsReleased">Whether this step has unleashed it.</param>
    /// <param name="NewPassive">The skill that it gained by that, or 0.</param>
    public sealed record ResultData(EquipListItem.EquipListItemData Piece, int OriCount, int NewCount, bool IsReleased, int NewPassive);
}
