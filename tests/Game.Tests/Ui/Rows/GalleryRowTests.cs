using Game.Showings.Interface;

namespace Game.Tests.Ui.Rows;

public sealed class GalleryRowTests : RowTest
{
    public static TheoryData<string> Pages => [.. RowExamples.All.Keys];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Every_row_of_the_gallery_fills_itself(string page)
    {
        RowsPage.Open(page, Root);
        Step(5);
        Assert.Empty(Errors);
    }
}
