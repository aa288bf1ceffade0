using Game.Services.Sounds;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>What is heard when an effect begins. Several at once sound like one.</summary>
public sealed class IngameFxSound : Component
{
    private const string Folder = "Sounds/Ingame/";

    [Bind] private string _fxPath = "";

    protected override void OnShown()
    {
        if (_fxPath.Length > 0) SoundManager.Play_SoundClipOneInSameTime(Folder, _fxPath);
    }
}
