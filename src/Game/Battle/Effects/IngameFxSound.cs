using Game.Services.Sounds;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>What is heard when an effect begins, or as long as it is seen. Several that begin at once sound like one.</summary>
public sealed class IngameFxSound : Component
{
    private const string Folder = "Sounds/Ingame/";

    [Bind] private string _fxPath = "";
    [Bind] private bool _loop;

    private AudioSource? _channel;

    protected override void OnShown()
    {
        if (_fxPath.Length == 0) return;
        if (_loop) _channel = SoundManager.Play_SoundLoop(Folder, _fxPath);
        else SoundManager.Play_SoundClipOneInSameTime(Folder, _fxPath);
    }

    protected override void OnHidden()
    {
        // A channel that has fallen silent may play somebody else's sound by now.
        if (_channel != null && _channel.Clip?.Name == _fxPath) _channel.Stop();
        _channel = null;
    }
}
