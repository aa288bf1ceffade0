namespace QvCore.Puzzle.Module.Message;

/// <summary>Listens to messages of the types for which it registered itself on a bus.</summary>
public interface QVMessageReceiverObject
{
    void RegistReceiver(int msgType);

    void UnregistReceiver(int msgType);

    void OnMessageProc(QVMessagePacket packet);
}
