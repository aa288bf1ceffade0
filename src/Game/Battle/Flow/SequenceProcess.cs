namespace Game.Battle.Flow;

/// <summary>A step that takes some time.</summary>
public class SequenceProcess
{
    /// <summary>Seconds.</summary>
    public float LeftTime { get; set; }

    public Action? EndAction { get; set; }

    public bool Ended => LeftTime <= 0;

    public virtual void OnUpdate(float dt) => LeftTime -= dt;

    public virtual void Init() { }

    public virtual void End() => EndAction?.Invoke();
}
