/*
 * Draws one record of the battle history as two TopHonorRecordSide views, the player's and the
 * opponent's, with the points the battle brought. One flag decides between attack and defence,
 * another names the winner, and each picks which of two objects is shown.
 */
using Game.Ui.Rows;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>A battle for honour: attacked or defended, who won, and what it brought.</summary>
public sealed class TopHonorLeagueRecordListItem : ListItem<TopHonorLeagueRecordListItem.ItemData>
{
    [Bind] private GameObject _goAttack;
    [Bind] private GameObject _goDefence;
    [Bind] private TopHonorRecordSide _player;
    [Bind] private TopHonorRecordSide _opponent;
    [Bind] private Text _txtWinPoint;
    [Bind] private Text _txtLosePoint;

    protected override void Show(ItemData data)
    {
        // A row without a record keeps what it showed before.
        if (data.Record is not { } record) return;
        _goAttack.SetActive(record.Attack);
        _goDefence.SetActive(!record.Attack);
        _player.UpdateView(record.PlayerThumbnailMetaId, record.PlayerFrameMetaId, record.PlayerNickname, record.PlayerPower, record.Victory);
        // The opponent has won exactly when the player has not, so a draw cannot be shown.
        _opponent.UpdateView(record.OpponentThumbnailMetaId, record.OpponentFrameMetaId, record.OpponentNickname, record.OpponentPower, !record.Victory);
        _txtWinPoint.GameObject.SetActive(record.Victory);
        _txtLosePoint.GameObject.SetActive(!record.Victory);
        // Both texts get the value, but only the one switched on above is seen.
        _txtWinPoint.Value = _txtLosePoint.Value = TopHonorLeagueListItem.Signed(record.ResultPoint);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(TopHonorLeagueRecord record, int index) => (Record, Index) = (record, index);

        public TopHonorLeagueRecord Record { get; }
    }
}
