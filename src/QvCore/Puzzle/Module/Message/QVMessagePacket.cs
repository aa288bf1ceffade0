namespace QvCore.Puzzle.Module.Message;

/// <summary>Something that the puzzle engine tells the outside world.</summary>
public abstract class QVMessagePacket(int messageType)
{
    public int MessageType { get; } = messageType;
}
