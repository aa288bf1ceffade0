namespace QvCore.Tests;

public sealed class BoardTextTest
{
    [Fact]
    public void A_board_reads_back_as_it_was_written()
    {
        const string text = """
            R  G  P  Y  B
            D  .  x  S  O
            M  R- G| P* wYo
            """;
        Assert.Equal(BoardText.Tidy(text), BoardText.Write(BoardText.Create(text)));
    }
}
