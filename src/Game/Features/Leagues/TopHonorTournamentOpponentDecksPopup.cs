/*
 * Shows the rival with his defences and leads from an open one to OnSelectDeck, which closes the
 * popups and opens the deck setup. The content must have filled OpponentDeckDatas before this
 * opens. The deck setup's way back opens the popup again from the same data.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>Which of the rival's defences to fight.</summary>
public sealed class TopHonorTournamentOpponentDecksPopup : Popup<TopHonorTournamentContent>
{
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtUserName;
    [Bind] private Text _txtGuildName;
    [Bind] private UIFieldStatRate _statRateUI;
    [Bind] private ListView _loopScroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        // Without a rival the ids fall back to 0 and the names stay empty.
        var rival = _content.OpponentUserData;
        _thumbnail.UpdateView(rival?.ThumbnailMetaId ?? 0, rival?.FrameId ?? 0);
        _txtUserName.Value = rival?.Nickname ?? "";
        _txtGuildName.Value = rival?.GuildName ?? "";
        _statRateUI.UpdateView(StatRateType.TopHonorTournament);
        _loopScroll.Init<TopHonorTournamentOpponentDeckListItem>(_content.OpponentDeckDatas.Count, (row, i) =>
        {
            row.UpdateView(_content.OpponentDeckDatas[i]);
            row.ClickEvent = data =>
            {
                // A click on a fought defence is ignored without a message.
                if (data is not TopHonorTournamentOpponentDeckListItem.ItemData { IsBattleFinished: false }) return;
                // Asked at the click, not when the row is filled. With 3 of 3 attacks used it is
                // false, and the message appears instead.
                if (_content.CanAttack) _ = ArenaContent.Go(() => _content.OnSelectDeck(data.Index));
                else ToastManager.ShowSystemMsgStringId("Top_Honor_Tournament_No_Attack");
            };
        });
        _loopScroll.Refill();
    }
}
