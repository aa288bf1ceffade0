namespace Game.Battle.Flow;

/// <summary>Steps that run side by side. It ends with the last of them, or when its own time is over.</summary>
public class ParallelProcess : SequenceProcess
{
    private readonly List<SequenceProcess> _processes = [];

    public ParallelProcess(float maxDuration) => LeftTime = maxDuration;

    public void AddProcess(SequenceProcess process) => _processes.Add(process);

    public override void Init() => _processes.ForEach(static process => process.Init());

    public override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        for (int i = 0; i < _processes.Count;)
        {
            var process = _processes[i];
            if (process.Ended)
            {
                _processes.RemoveAt(i);
                process.End();
            }
            else
            {
                process.OnUpdate(dt);
                i++;
            }
        }

        if (_processes.Count == 0) LeftTime = 0;
    }
}
