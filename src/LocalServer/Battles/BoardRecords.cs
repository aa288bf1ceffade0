using LocalServer.People;

namespace LocalServer.Battles;

/// <summary>What a player has done on the board, in all battles.</summary>
internal sealed class BoardRecords
{
    private const int MostBlocksOfAReport = 10_000;
    private const int MostCombo = 999;
    private const int BlocksOfAMaster = 900_000;

    public int Blocks { get; set; }

    public int BestCombo { get; set; }

    /// <summary>Players without a past have one that suits how far they have come.</summary>
    public static BoardRecords MadeUp(Person person)
    {
        var dice = new SeededDice("board", person.UserId);
        return new BoardRecords
        {
            Blocks = (int)(person.Progress * person.Progress * BlocksOfAMaster * dice.Between(.8, 1.2)),
            BestCombo = dice.Between(6, 9) + (int)(person.Progress * dice.Between(6, 14)),
        };
    }

    /// <summary>Adds a report. It is the player's word, so what no battle can bring does not count in full.</summary>
    public void Count(int blocks, int combo)
    {
        Blocks = (int)Math.Min(int.MaxValue, (long)Blocks + Math.Clamp(blocks, 0, MostBlocksOfAReport));
        BestCombo = Math.Clamp(combo, BestCombo, MostCombo);
    }
}
