/*
 * Carries one input from the queue to QvInputCommandProcess.Update, which reads the values
 * according to the command type.
 */
namespace QvCore.Puzzle.Ingame.Command;

/// <summary>One input of the player, in block ids.</summary>
public sealed class QvInputCommandData
{
    public QvInputCommandType CommandType { get; private set; }

    /// <summary>
    /// A selection uses this id alone; a swap pairs it with Value2.
    /// </summary>
    public uint Value1 { get; private set; }

    public uint Value2 { get; private set; }

    public uint Value3 { get; private set; }

    public static QvInputCommandData CreateInputCommandData(QvInputCommandType commandType, uint value1, uint value2, uint value3)
    {
        var data = new QvInputCommandData();
        data.Set(commandType, value1, value2, value3);
        return data;
    }

    /// <summary>
    /// Overwrites all four properties, so a reused object keeps nothing of its earlier input.
    /// </summary>
    public void Set(QvInputCommandType type, uint value1, uint value2, uint value3)
    {
        CommandType = type;
        Value1 = value1;
        Value2 = value2;
        Value3 = value3;
    }
}
