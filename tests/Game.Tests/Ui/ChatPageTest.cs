using Game.Features.Chat;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Chats;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class ChatPageTest : InterfaceTest
{
    [Fact]
    public void Ten_thousand_lines_need_as_few_rows_as_twenty_and_who_reads_above_stays_there()
    {
        PageExamples.All[PageId.Community](Game);
        Step(30);
        var page = (CommunityPage)Game.PageManager.CurrentPage!;
        var list = page.GameObject.GetInChildren<ListView>()!;
        Show(20);
        int rows = list.EndRow - list.FirstRow;
        Show(10_000);
        Assert.Equal((10_000, rows), (list.EndRow, list.EndRow - list.FirstRow));

        list.StartWith(5000);
        Step(2);
        int first = list.FirstRow;
        Show(10_001);
        Assert.Equal((10_001, first), (list.Count, list.FirstRow));

        void Show(int count)
        {
            var chat = ContentBase.OfScene<CommunityContent>();
            chat.SetRows(chat.ChatChannels, [.. Enumerable.Range(0, count).Select(static number => new ChatMessageListItem.ChatMessageListItemData { Type = ChatMessageListItem.MessageType.LEFT, Body = $"Line {number}" })]);
            page.UpdateView();
            Step(2);
        }
    }
}
