// The engine has one frame loop for the whole process, so its tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
